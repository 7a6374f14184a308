/*
 * Draws the end of a list from a numeric foot type: a spinner, a closing line, a failure with a
 * retry, or an empty state. getNetworkListFooterView picks one of four drawing functions from a
 * table and lays its result into a centred row. The four are exported as well and bring their own
 * default words, so they also work when called alone. For failure and emptiness, the app version
 * in auth_info decides between two looks.
 */
import type { ReactNode } from 'react'
import { NoNetworkView } from '@/components/empty/NoNetworkView'
import { EMPTY_STATE_IMAGE_1 } from '@/components/empty/statePictures'
import { StatusLoader } from '@/components/loader/StatusLoader'
import { StateMessage } from '@/components/page/StateMessage'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { lostText } from '@/core/request/RequestError'
import { compareVersionV6 } from '@/core/variables/uiVersion'
import { FootType } from '@/page/network/list/FootType'
import failed from '@/resource/kit/state/failed.png'

const { Footer, Loading, NoMore, NoMoreText, Column, FailedPicture, FailedText, Retry, RetryText } = makeParts(
  (tokens, isDark) => ({
    Footer: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
    Loading: view({ height: 17, marginTop: 30 }),
    NoMore: view({ width: '100%', alignItems: 'center', justifyContent: 'center' }),
    NoMoreText: text({ color: isDark ? tokens['common-tertiary'] : '#B1B6C1' }),
    Column: view({ alignItems: 'center', justifyContent: 'center' }),
    FailedPicture: image({ width: 180, height: 180 }),
    FailedText: text({ height: 15, textAlign: 'center', fontSize: 13, lineHeight: 15, color: '#999999' }),
    Retry: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      width: 108,
      height: 40,
      marginTop: 16,
      marginBottom: 20,
      borderWidth: 1,
      borderColor: isDark ? tokens['common-disabled'] : '#CCCCCC',
      borderRadius: 4,
    }),
    RetryText: text({ fontSize: 15, color: isDark ? tokens['common-secondary'] : '#666666' }),
  }),
)

/**
 * isNew shrinks the picture from 180 to 160 and makes the first tip larger and bolder. The second
 * tip looks the same either way.
 */
const { Empty, EmptyPicture, Tips, FirstTip, SecondTip } = makeParts((tokens, isDark) => ({
  Empty: view({ flexShrink: 1, alignItems: 'center', paddingHorizontal: 32 }),
  EmptyPicture: image({ width: 180, height: 180 }, { isNew: { width: 160, height: 160 } }),
  Tips: view({ flexDirection: 'row', marginTop: 8 }),
  FirstTip: text(
    { flexShrink: 1, textAlign: 'center', fontSize: 13, color: '#999999' },
    { isNew: { fontSize: 15, fontWeight: '500', color: tokens['common-primary'] } },
  ),
  SecondTip: text({
    flexShrink: 1,
    textAlign: 'center',
    fontSize: 13,
    color: isDark ? tokens['common-tertiary'] : '#999999',
  }),
}))

interface Caller {
  auth_info?: Partial<AuthInfo>
  /** Loads the list anew. */
  loadData?: () => void
  /** What has gone wrong, where that is known. */
  errorText?: string
}

interface EmptyWords {
  emptyTipsTwo?: string
  /** In the place of the second tip. */
  emptyLineTwoComponent?: ReactNode
}

interface FooterOptions extends Caller, EmptyWords {
  height?: number
  /**
   * A plain number rather than a FootType, so values outside the table are accepted and draw
   * nothing.
   */
  footType?: number
  emptyText?: string
  loadingText?: string
  noMoreText?: string
}

/** What stands at the end of a list of people. */
export function getNetworkListFooterView({ height, footType, ...options }: FooterOptions) {
  const { auth_info, loadData, errorText, emptyText, loadingText, noMoreText } = options
  // The table holds functions, not elements, so only the chosen view is built, and only after the
  // checks below.
  const views: Record<number, () => ReactNode> = {
    [FootType.Loading]: () => getFooterLoadingView({ text: loadingText }),
    [FootType.NoMore]: () => getFooterNoMoreView({ text: noMoreText }),
    [FootType.Failed]: () => getFooterFailedView({ auth_info, loadData, errorText }),
    [FootType.Empty]: () => getFooterEmptyView({ ...options, emptyTipsOne: emptyText }),
  }
  // A missing foot type becomes 0, which has no entry, and so ends in null just as 5 does.
  const draw = views[footType ?? 0]
  if (!draw || !auth_info || !loadData) return null
  // A height of 60 gives just that height, without margins. A height of 0 counts as none and gets
  // the margins 20 and 40.
  return <Footer style={height ? { height } : { marginTop: 20, marginBottom: 40 }}>{draw()}</Footer>
}

const spinner = { width: 17, height: 17 }

/**
 * The footer passes undefined when it has no loadingText, and the default then steps in. The outer
 * default allows a call with no argument at all.
 */
export const getFooterLoadingView = ({ text = '加载中' }: { text?: string } = {}) => (
  <Loading>
    <StatusLoader status="fetching" loadingText={text} imageStyle={spinner} style={{ height: 17 }} />
  </Loading>
)

export const getFooterNoMoreView = ({ text = '已经到底了' }: { text?: string } = {}) => (
  <NoMore>
    <NoMoreText>{text}</NoMoreText>
  </NoMore>
)

/**
 * The default replaces undefined only: an empty string is kept and handed on as the title.
 */
export function getFooterFailedView({ auth_info, loadData, errorText = lostText }: Caller) {
  if (!auth_info || !loadData) return null
  if (compareVersionV6(auth_info.version)) {
    // lostText is both the default and the sign of a lost connection. Without an errorText the
    // no-network view appears, while 服务开小差了 becomes the title of a StateMessage.
    return errorText === lostText ? (
      <NoNetworkView loadData={loadData} />
    ) : (
      <StateMessage state="error" title={errorText} btnText="点击刷新" onPress={loadData} />
    )
  }
  // This look has fixed words, so errorText does not appear in it.
  return (
    <Column>
      <FailedPicture source={failed} resizeMode="contain" />
      <FailedText>请求出错，请重试</FailedText>
      <Retry activeOpacity={0.5} onPress={loadData}>
        <RetryText>点击刷新</RetryText>
      </Retry>
    </Column>
  )
}

export function getFooterEmptyView({
  auth_info,
  emptyTipsOne = '数据为空',
  emptyTipsTwo = '',
  emptyLineTwoComponent,
}: Pick<Caller, 'auth_info'> & EmptyWords & { emptyTipsOne?: string } = {}) {
  if (!auth_info) return null
  const isNew = compareVersionV6(auth_info.version)
  // An empty tip gives null instead of an empty row with a margin. A component given by the caller
  // goes before this tip, but a falsy one such as false or null lets the tip through.
  const second = emptyTipsTwo ? (
    <Tips>
      <SecondTip>{` ${emptyTipsTwo} `}</SecondTip>
    </Tips>
  ) : null
  return (
    <Empty>
      <EmptyPicture isNew={isNew} source={{ uri: EMPTY_STATE_IMAGE_1 }} resizeMode="contain" />
      <Tips>
        <FirstTip isNew={isNew}>{emptyTipsOne}</FirstTip>
      </Tips>
      {emptyLineTwoComponent || second}
    </Empty>
  )
}
