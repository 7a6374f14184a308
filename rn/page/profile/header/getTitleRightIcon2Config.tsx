/*
 * Works out the props for the second icon on the right of the title bar, without state or effects
 * of its own. The owner gets the entry to the skins or no icon, and a visitor gets a star that is
 * switched on or off. The caller holds the current state and passes it in; a press only reports
 * the state that is wanted next.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import type { FadingTitleBarProps } from '@/components/bar/FadingTitleBarProps'
import { TipBubble } from '@/components/overlay/TipBubble'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import skinGuide from '@/resource/profile/header/skinGuide.png'
import skinGuideDefault from '@/resource/profile/header/skinGuideDefault.png'

type Icon = Pick<
  FadingTitleBarProps,
  'rightIcon2' | 'rightIcon2Default' | 'rightIcon2IconStyle' | 'rightIcon2Label' | 'onPressRightIcon2' | 'rightTip2'
>

interface Actions {
  /** The owner is invited to choose a skin. */
  showsSkinGuide?: boolean
  openSkins?: () => void
  collect?: (isCollection: boolean) => void
  follow?: (is_follow: boolean) => void
  /** Explains what the star does. */
  showsTip?: boolean
}

/**
 * Also returned where there is no icon, so the bar gets the same measures before the data is here
 * and for owners without the skin guide.
 */
const iconStyle = { width: 36, height: 36, margin: 4, marginRight: 0 }

/** The second icon of a profile's title bar: it collects the member, or follows him where people are not collected. */
export function getTitleRightIcon2Config(
  basicData: ProfileBasicData | undefined,
  isCollecting: boolean,
  /** Whether the member is collected, or followed. */
  isChosen: boolean,
  { showsSkinGuide, openSkins, collect, follow, showsTip }: Actions = {},
): Icon {
  // Before the answer it is not known whose page this is, so neither the star nor the guide is
  // offered.
  if (!basicData) return { rightIcon2IconStyle: iconStyle }
  const { isMe, isPreview } = basicData
  if (isMe) {
    return showsSkinGuide
      ? {
          rightIcon2: skinGuide,
          rightIcon2Default: skinGuideDefault,
          rightIcon2IconStyle: { width: 123, height: 26, margin: 4 },
          rightIcon2Label: '换个主页背景',
          onPressRightIcon2: openSkins,
        }
      : { rightIcon2IconStyle: iconStyle }
  }

  // The same star serves collecting and following; only the label and the callback tell them
  // apart.
  const icon = isChosen ? DefaultIcons.collected : DefaultIcons.collect
  const label = isCollecting ? '收藏' : '关注'
  const change = isCollecting ? collect : follow
  return {
    rightIcon2: icon,
    rightIcon2Default: icon,
    rightIcon2IconStyle: iconStyle,
    rightIcon2Label: isChosen ? `取消${label}` : label,
    // In a preview the press stops at isPreview. Otherwise the callback gets the opposite of the
    // current state: a member already collected leads to collect(false). A missing callback is
    // skipped.
    onPressRightIcon2: () => isPreview || change?.(!isChosen),
    rightTip2: showsTip ? <TipBubble title="点击可收藏你感兴趣的人" style={tipPlace} /> : undefined,
  }
}

/**
 * Takes the bubble out of the layout and hangs it 44 below the top at the right edge. Being
 * declared after the function does no harm, as it is read only when the function runs.
 */
const tipPlace = { position: 'absolute', top: 44, right: 0, width: 170 } as const
