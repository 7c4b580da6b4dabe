/*
 * Lets the advisor swipe through posters that are made one at a time, and save or share the one in
 * view. The owner holds the posters: a page reads its own through `posterAt` and asks for a
 * missing one through `make`, and the result comes back as a new prop, not as the value of the
 * promise. `PosterPages` keeps only the place in view, while each `PosterImageViewer` keeps
 * whether its own last request failed. Saving and sharing act on the poster at the place in view
 * and show a toast if there is none yet.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScrollView, Text } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { KQTouchableOpacity } from '@/components/KQTouchableOpacity'
import { downloadImageAndShare, downloadImageToAlbum } from '@/components/media/album'
import { Scaffold } from '@/components/Scaffold'
import { NETWORK_BUSYNESS } from '@/core/http/errors'
import type { Navigation } from '@/core/navigation'
import { nativeToast } from '@/platform/host'
import { trackPosterDetailButton } from '@/platform/trackers'
import { colors, dimensions, fontWeights, texts } from '@/res'
import { shareTarget } from '@/web/shareWebpage'
import { ArrowPager } from '../pager/ArrowPager'
import { ButtonPair } from '../sharing/ButtonPair'
import { FadingLine } from '../sharing/FadingLine'
import { PosterPicture } from './PosterPicture'
import type { PosterDetail } from './posterDetail'
import { pushToFullPosterScreen } from './posterRoute'

type PosterPagesProps = {
  navigation: Navigation
  total: number
  currentIndex: number
  /** The poster at that place, or undefined until it has been made. */
  posterAt: (index: number) => PosterDetail | undefined
  /** Called when the page is about to come into view. */
  make: (index: number) => Promise<void>
  /** Called with the poster's name once it is visible and known. */
  onView: (name: string) => void
  onShare: (target: string, poster: PosterDetail) => void
}

/** Posters to swipe through, which can be saved or sent to friends. */
export function PosterPages({ navigation, total, currentIndex, posterAt, make, onView, onShare }: PosterPagesProps) {
  // `currentIndex` is only the starting place. After the first render the pager alone moves
  // `index`, and a changed prop has no effect.
  const [index, setIndex] = useState(currentIndex)
  const sheet = useRef<ShareModalHandle>(null)
  const poster = posterAt(index)
  // The name is empty until the poster has been made. The effect below therefore runs with the
  // empty name first and again when the real one arrives.
  const poster_detail_title = poster?.templateName ?? ''
  // As an effect event it calls the latest `onView`, so a new callback from the parent doesn't
  // count as another view.
  const countView = useEffectEvent(() => onView(poster_detail_title))
  // biome-ignore lint/correctness/useExhaustiveDependencies: pages of the same name are views of their own
  useEffect(() => countView(), [index, poster_detail_title])

  // The touch is tracked even if there is no poster to save, in which case the name is empty and
  // only the toast follows.
  const save = () => {
    trackPosterDetailButton({ poster_detail_title, poster_detail_button: '保存' })
    if (!poster) return nativeToast(NETWORK_BUSYNESS)
    downloadImageToAlbum({ imageUrl: poster.posterUrl, saved: '保存海报到相册成功', failed: NETWORK_BUSYNESS })
  }
  // The sheet opens at once, and the poster is checked only when a target has been chosen. The
  // callback keeps the poster of the render in which the button was touched. `onShare` is called
  // as soon as the download has been started, without waiting for its end.
  const share = () => {
    trackPosterDetailButton({ poster_detail_title, poster_detail_button: '分享' })
    sheet.current?.show({
      onShareToWeChat: (wxScene) => {
        if (!poster) return nativeToast(NETWORK_BUSYNESS)
        downloadImageAndShare({ imageUrl: poster.posterUrl, wxScene })
        onShare(shareTarget(wxScene), poster)
      },
    })
  }
  // Places count from 0 but are shown from 1: index 0 of 12 reads "1/12". `renderPage` must use
  // its own `position` and not `index`, as a page that isn't in view would otherwise show and
  // request the wrong poster.
  return (
    <Scaffold
      titleBar={{ title: '海报', subTitle: `${index + 1}/${total}`, bottomLine: true }}
      safeAreaStyle={styles.ground}
      modals={<ShareModal ref={sheet} />}
    >
      <ArrowPager
        count={total}
        index={index}
        onIndexChange={setIndex}
        renderPage={(position) => (
          <PosterImageViewer
            poster={posterAt(position)}
            onAsk={() => make(position)}
            onPress={({ posterUrl }) => pushToFullPosterScreen(navigation, { posterUrl })}
          />
        )}
      />
      <ButtonPair left={{ text: '保存', onPress: save }} right={{ text: '分享', onPress: share }} />
    </Scaffold>
  )
}

type PosterPageProps = {
  poster: PosterDetail | undefined
  /** Asks for the poster to be made. */
  onAsk: () => Promise<void>
  onPress: (poster: PosterDetail) => void
}

/**
 * One page of the pager. It has three states: poster there, poster being made, and request failed.
 * The last two differ only in `hasFailed`, which decides whether a touch asks again.
 */
function PosterImageViewer({ poster, onAsk, onPress }: PosterPageProps) {
  const [hasFailed, setHasFailed] = useState(false)
  // Clearing the failure first removes the message and also turns off the touch until this request
  // has ended. Success isn't recorded here, because the poster then arrives as a prop.
  const ask = () => {
    setHasFailed(false)
    onAsk().catch(() => setHasFailed(true))
  }
  // The effect depends on this boolean and not on the poster, so a new object for the same poster
  // asks for nothing. If a poster that was there goes missing, the value flips back to true and
  // the page asks again.
  const isMissing = poster === undefined
  const askFirst = useEffectEvent(ask)
  useEffect(() => {
    if (isMissing) askFirst()
  }, [isMissing])
  // While the poster is being made, a touch does nothing, as it would be made twice.
  const press = poster ? () => onPress(poster) : hasFailed ? ask : undefined
  // The picture and the pill share `press`, so both open the full poster. The pill exists only
  // along with a poster; a retry is thus started from the picture, over which the failure message
  // lies.
  return (
    <View style={styles.page}>
      <KQTouchableOpacity aria-label={poster?.templateName} style={styles.picture} onPress={press}>
        <PosterPicture address={poster?.posterUrl} width={dimensions.sw - 40} />
        {hasFailed && <Text style={styles.failure}>{texts.networkErrorToReload}</Text>}
      </KQTouchableOpacity>
      {poster && (
        <View style={styles.foot}>
          <KQTouchableOpacity activeOpacity={0.6} style={styles.pill} onPress={press}>
            <Text style={styles.pillText}>查看完整海报</Text>
          </KQTouchableOpacity>
          {poster.verbalTrick === '' ? <View style={styles.noWords} /> : <Words text={poster.verbalTrick} />}
        </View>
      )}
    </View>
  )
}

/**
 * The text to send with the poster, in a panel that grows with it up to 6.5 lines of 21, which is
 * 136.5, and scrolls beyond that. `flexGrow: 0` keeps the panel of a short text from taking more
 * room than it needs.
 */
const Words = ({ text }: { text: string }) => (
  <View style={styles.words}>
    <View style={styles.wordsTitle}>
      <FadingLine />
      <Text style={styles.wordsTitleText}>分享话术</Text>
      <FadingLine isReversed />
    </View>
    <ScrollView style={styles.wordsBody}>
      <Text style={styles.wordsText}>{text}</Text>
    </ScrollView>
  </View>
)

/**
 * The foot lies over the picture, and `box-none` lets touches beside its children through to it.
 * The pill needs its `zIndex` because the words come after it and would be drawn over its lower
 * half. Without words, the spacer of 31 less the overlap of 15 leaves the pill 16 above the bottom
 * of the page.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  page: { flex: 1, overflow: 'hidden' },
  picture: { marginTop: 24, marginHorizontal: 20, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  failure: {
    position: 'absolute',
    top: '58%',
    right: 0,
    left: 0,
    fontSize: 15,
    textAlign: 'center',
    color: colors.empty,
  },
  foot: { position: 'absolute', right: 0, bottom: 0, left: 0, alignItems: 'center', pointerEvents: 'box-none' },
  // Half of it lies over the words below, as the advisor's name at the foot of the poster must stay readable.
  pill: {
    zIndex: 1,
    height: 30,
    marginBottom: -15,
    paddingHorizontal: 14,
    justifyContent: 'center',
    borderWidth: dimensions.hair,
    borderColor: colors.white,
    borderRadius: 15,
    backgroundColor: 'rgba(35, 38, 58, 0.8)',
  },
  pillText: { fontSize: 13, color: colors.white },
  words: {
    width: dimensions.sw,
    paddingTop: 26,
    paddingBottom: 14,
    paddingHorizontal: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  noWords: { height: 31 },
  wordsTitle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 10 },
  wordsTitleText: { fontSize: 15, fontWeight: fontWeights.Semibold, color: colors.title },
  // A long text scrolls, so that the poster stays visible. Half a line shows that there is more.
  wordsBody: { flexGrow: 0, maxHeight: 6.5 * 21, marginTop: 8 },
  wordsText: { fontSize: 14, lineHeight: 21, color: colors.content },
})
