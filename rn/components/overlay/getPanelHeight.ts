import { ifIphoneX } from '@/core/device/screen'

interface SharePanel {
  share_options?: readonly unknown[] | null
  function_options?: readonly unknown[] | null
}

/** A share panel is as high as its rows of options: two, or else one. */
export const getPanelHeight = (panel?: SharePanel | null) =>
  panel?.share_options?.length && panel.function_options?.length ? ifIphoneX(308, 298) : ifIphoneX(213, 203)
