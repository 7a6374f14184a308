/*
 * Shows the title bar for the job in view: its name, the buttons to collect and share it, and a
 * menu to report or dislike it. All actions go to the `bar` passed in, and without one the bar
 * keeps a general title and offers only the way back.
 */
import { useLayoutEffect, useRef } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { TitleBar, type TitleBarHandle } from '@/components/bar/TitleBar'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import shareIcon from '@/resource/kit/bar/share.png'

/** What a job in view shows in the title bar, and what can be done with it there. */
export interface JobBar {
  ejid: string
  title: string
  rightOptions: Partial<Record<'collection' | 'report' | 'share' | 'dislike', boolean>>
  isCollected: boolean
  collect: () => void
  share: () => void
  report: () => void
  dislike: () => void
}

interface Props {
  /** None while it loads, or when no job is left. */
  bar?: JobBar
  leave: () => void
}

const icon = (url: typeof shareIcon) => getResourceUri({ url })

export function JobTitleBar({ bar, leave }: Props) {
  const handle = useRef<TitleBarHandle>(null)
  const { collection = false, share = false, report, dislike } = bar?.rightOptions ?? {}
  const isCollected = bar?.isCollected ?? false
  // The title bar takes the visible buttons through its handle and not as a prop. A layout effect
  // sets them before the screen is painted, again only when one of the two flags changes.
  useLayoutEffect(() => handle.current?.initRightNodesList({ collection, share }), [collection, share])

  const collect = useDeliberateTap(isCollected, () => bar?.collect())
  // The bar answers with an index into the filtered list, so the same array has to serve both.
  // With reporting hidden, index 0 is the dislike entry.
  const menu = [
    { name: '举报职位', isShown: report, run: bar?.report },
    { name: '不感兴趣', isShown: dislike, run: bar?.dislike },
  ].filter(({ isShown }) => isShown)
  return (
    <TitleBar
      ref={handle}
      title={bar?.title ?? '职位详情'}
      leftComponent={<BackButton onPress={leave} />}
      menuOptions={[
        {
          code: 'collection',
          label: isCollected ? '取消收藏' : '收藏',
          imageUri: icon(isCollected ? DefaultIcons.collected : DefaultIcons.collect),
          isMask: true,
          callback: collect,
        },
        { code: 'share', label: '分享', imageUri: icon(shareIcon), isMask: true, callback: () => bar?.share() },
      ]}
      moreMenu={{ menuItemList: menu }}
      onMoreMenuSelected={index => menu[index]?.run?.()}
    />
  )
}
