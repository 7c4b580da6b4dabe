import { shuffle } from 'es-toolkit/array'
import { createRef, useRef, useState } from 'react'
import { StyleSheet, type View } from 'react-native'
import { ScrollView } from '@/components/basics'
import { ShareModal, type ShareModalHandle } from '@/components/dialogs/ShareModal'
import { StatefulContainer } from '@/components/lists/StatefulContainer'
import { saveImageFileToAlbum, shareImageFile } from '@/components/media/album'
import { Scaffold } from '@/components/Scaffold'
import type { ScreenProps } from '@/core/navigation'
import { requestUserAssetInfo } from '@/core/requests/advisorFigures'
import { useComplianceStatus } from '@/core/store/refresh'
import { useLoad } from '@/core/useLoad'
import { captureView } from '@/platform/capture'
import { trackShareInCome, trackShareModalAction } from '@/platform/trackers'
import { colors } from '@/res'
import { shareTarget } from '@/web/shareWebpage'
import { ArrowPager } from '../pager/ArrowPager'
import { ButtonPair } from '../sharing/ButtonPair'
import { RevenuePoster } from './RevenuePoster'
import { companyCultures, officialOpinions, revenuePosters } from './revenuePosters'
import { SHARE_REVENUE } from './shareRevenueRoute'

/** Posters with the advisor's results. */
function ShareRevenueScreen(_props: ScreenProps) {
  const { type, data: info, load } = useLoad(requestUserAssetInfo)
  const { isComplianceOpen } = useComplianceStatus()
  const [index, setIndex] = useState(0)
  // The words are chosen anew at each visit.
  const [words] = useState(() => ({
    companyCultures: shuffle(companyCultures),
    officialOpinions: shuffle(officialOpinions),
  }))
  const [pictures] = useState(() => companyCultures.map(() => createRef<View>()))
  const sheet = useRef<ShareModalHandle>(null)

  const posters = info ? revenuePosters(info, isComplianceOpen) : []
  const capture = () => captureView(pictures[index]!, { format: 'jpg' })
  const count = (scs_share_buttonname: string) =>
    trackShareInCome({ scs_share_pagename: posters[index]?.name ?? '', scs_share_buttonname })
  const save = () => {
    count('保存')
    saveImageFileToAlbum(capture, { saved: '已保存到相册' })
  }
  const share = () => {
    count('分享')
    sheet.current?.show({
      onShareToWeChat: (scene) => {
        shareImageFile(capture, scene)
        trackShareModalAction({
          app_share_windows_url: '',
          app_share_windows_direction: shareTarget(scene),
          app_share_windows_title: '晒创收',
        })
      },
    })
  }
  return (
    <Scaffold titleBar={{ title: '晒创收' }} safeAreaStyle={styles.ground} modals={<ShareModal ref={sheet} />}>
      <StatefulContainer type={type} onErrorPress={() => void load()}>
        <ArrowPager
          count={posters.length}
          index={index}
          onIndexChange={setIndex}
          renderPage={(position) => (
            <ScrollView contentContainerStyle={styles.page}>
              <RevenuePoster
                ref={pictures[position]}
                item={posters[position]!}
                codeLink={info?.SHOW_URL ?? ''}
                companyCulture={words.companyCultures[position]!}
                officialOpinion={words.officialOpinions[position]!}
              />
            </ScrollView>
          )}
        />
        <ButtonPair left={{ text: '保存', onPress: save }} right={{ text: '分享', onPress: share }} />
      </StatefulContainer>
    </Scaffold>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.background },
  page: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingVertical: 20 },
})

export const STACK_CONFIG = { name: SHARE_REVENUE, component: ShareRevenueScreen }
