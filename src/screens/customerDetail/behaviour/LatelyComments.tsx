import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/basics'
import { Divider } from '@/components/Divider'
import type { CustomerBehavior } from '@/core/requests/customerDetail'
import { fontWeights } from '@/res'

/** The friend's latest comments, each with the article it belongs to. */
export function LatelyComments({ comments }: { comments: CustomerBehavior['latelyComment'] }) {
  return (
    <View>
      <Text style={styles.heading}>最近的评论</Text>
      <Text style={styles.caption}>好友在社区或文章发表的评论</Text>
      {comments.map(({ comment, title, commentTime }, index) => (
        <View key={index}>
          <View style={styles.commentLine}>
            <View style={styles.dot} />
            <Text style={styles.comment}>{comment}</Text>
          </View>
          <Text style={styles.time}>{commentTime}</Text>
          <View style={styles.pointer} />
          <View style={styles.titleBox}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </View>
          <Divider />
        </View>
      ))}
    </View>
  )
}

const GREY = '#F8F8F8'

const styles = StyleSheet.create({
  heading: { marginTop: 24, marginLeft: 16, fontSize: 16, fontWeight: fontWeights.Bold, color: '#333333' },
  caption: { marginTop: 6, marginLeft: 16, fontSize: 13, color: '#666666' },
  commentLine: { flexDirection: 'row', marginTop: 16, marginLeft: 15, marginRight: 15 },
  dot: { width: 5, height: 5, marginTop: 7, marginRight: 7, borderRadius: 2.5, backgroundColor: '#E4D397' },
  comment: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: fontWeights.Bold, color: '#333333' },
  time: { marginTop: 4, marginLeft: 27, fontSize: 13, color: '#999999' },
  pointer: {
    width: 0,
    height: 0,
    marginLeft: 37,
    borderWidth: 7,
    borderTopWidth: 0,
    borderColor: 'transparent',
    borderBottomColor: GREY,
  },
  titleBox: {
    height: 35,
    justifyContent: 'center',
    marginLeft: 27,
    marginRight: 15,
    marginBottom: 16,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: GREY,
  },
  title: { fontSize: 13, color: '#666666' },
})
