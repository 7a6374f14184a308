import { requireNativeComponent } from 'react-native'

/** The host's own list that is pulled to refresh. */
const PullRefreshView = requireNativeComponent('KTRCTPtrView')

export default PullRefreshView
