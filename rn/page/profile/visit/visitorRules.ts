import type { VisitorLockDisplay, VisitRecord } from '@/page/profile/visit/VisitRecord'

interface Viewer {
  mem_st?: number
}

export const isMember = (viewer?: Viewer) => viewer?.mem_st === 1

/** Which places of a list are hidden from who has no membership, and whether any are. */
export const blurRule = (viewer?: Viewer, display?: VisitorLockDisplay) => ({
  blur_index_arr: display ? (display.blur_index ?? []) : [2, 3, 4],
  blurShow: !isMember(viewer) && (!display || Boolean(display.type_name)),
})

interface Drawn {
  card: VisitRecord
  mycard?: Viewer
  FrVisitHistory?: number
}

/** In the experiment the server says of each visitor whether he is locked. */
export function experimentRule({ card, mycard, FrVisitHistory }: Drawn, group = 0) {
  const isVisitorUnlockExperiment = FrVisitHistory === 1 && !isMember(mycard) && [1, 2, 3, 4].includes(group)
  return { isVisitorUnlockExperiment, isVisitorUnlockLocked: isVisitorUnlockExperiment && card.lock === 1 }
}

interface Layout {
  showBuyVipBanner: boolean
  showFixedButton: boolean
  fixedButtonVariant: 'default' | 'visitor_unlock'
}

/** What the list offers beside its visitors, by the viewer's group. */
export function experimentLayout(experimentGroup = 0, baseShowBuyVipBanner = false): Layout {
  if (experimentGroup === 3 || experimentGroup === 4) {
    return { showBuyVipBanner: false, showFixedButton: false, fixedButtonVariant: 'default' }
  }
  const isUnlocking = experimentGroup === 1 || experimentGroup === 2
  return {
    showBuyVipBanner: !isUnlocking && baseShowBuyVipBanner,
    showFixedButton: baseShowBuyVipBanner,
    fixedButtonVariant: isUnlocking ? 'visitor_unlock' : 'default',
  }
}

/** What the button of a card says that the viewer may hide from, or that is hidden from him. */
export function invisibleText(isInvisibleBtn: boolean, blurShow: boolean, cardIndex = 0) {
  if (isInvisibleBtn) return (cardIndex + 1) % 3 === 0 ? '隐身访问' : '对TA隐身'
  return blurShow ? '看看是谁' : ''
}
