export interface DeviceMethods {
  statusBar: (state: boolean) => void
  translucent: () => void
  updateStatusBar: (state: boolean, react_id: string) => void
  setEnableFlingBack: (react_id: string, enabled: boolean) => void
  /** The page keeps its height while the keyboard is up. */
  forbidContentMoveWithKeyboard: (react_id: string) => void
  addSlideBackScrollView: (react_id: string, node: number) => void
  main_scroll_view_tag: (react_id: string, node: number) => void
  getSemanticColors: (mode: 'light' | 'dark', answer: (colors: unknown) => void) => void
  hide_input: (react_id: string) => void
  copy_text: (text: string) => void
  isDebugMode: (answer: (isDebug: number | string) => void) => void
  /** The kind says what the host does about screenshots of the page. */
  addScreenShotListener: (react_id: string, kind: 1 | 2) => void
  removeScreenShotListener: (react_id: string, kind: 1 | 2) => void
}

/** The feed module's part. */
export interface FeedDeviceMethods {
  statusBarV2: (react_id: string, state: boolean) => void
  translucentV2: (react_id: string, state: boolean) => void
  statusBar: (state: boolean) => void
  translucent: (state: boolean) => void
  setSwipeEnable: (react_id: string, enabled: boolean) => void
  setEdgeSlide: (react_id: string, enabled: boolean) => void
  getKeyboardHeight: (answer: (height: number) => void) => void
}
