import { StyleSheet, View } from 'react-native'
import { Image, ScrollView, Text } from '@/components/basics'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestLoginInfo } from '@/core/requests/customerDetail'
import { useLoad } from '@/core/useLoad'
import { colors, dimensions, images } from '@/res'
import { LOGIN_RECORD, type LoginRecordParams } from './loginRecordRoute'

/** The friend's latest sign-ins; those made in the app carry its mark. */
function LoginRecordScreen({ route }: ScreenProps<LoginRecordParams>) {
  const { type, data, load } = useLoad(() => requestLoginInfo(route.params))
  const logins = data ?? []
  return (
    <Scaffold titleBar={{ title: '登录信息', bottomLine: true }}>
      <StatefulContainer type={data?.length === 0 ? 'empty' : type} onErrorPress={load}>
        <ScrollView>
          {logins.map(({ loginFrom, loginDate, loginTime }, index) => (
            <View key={`${loginTime}${index}`} style={styles.row}>
              <Text style={styles.time}>{`${loginDate} ${loginTime}`}</Text>
              {loginFrom === 'KQT_MOBLIE' && (
                <Image source={images.icLoginApp} style={styles.app} accessibilityLabel="App登录" />
              )}
            </View>
          ))}
          <Text style={styles.foot}>{`以上是该用户近${logins.length}次登录情况`}</Text>
        </ScrollView>
      </StatefulContainer>
    </Scaffold>
  )
}

export const STACK_CONFIG = { name: LOGIN_RECORD, component: LoginRecordScreen }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 56,
    marginLeft: dimensions.h,
    paddingRight: dimensions.h,
    borderBottomWidth: dimensions.hair,
    borderBottomColor: colors.line,
  },
  time: { fontSize: 15, fontVariant: ['tabular-nums'], color: colors.title },
  app: { width: 26, height: 34 },
  foot: { marginVertical: 24, fontSize: 13, color: colors.contentLight, textAlign: 'center' },
})
