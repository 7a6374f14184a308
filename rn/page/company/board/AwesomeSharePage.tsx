/*
 * Finds the board entry that the route names and shows its poster at reduced size above a choice
 * of share channels. The route is used twice: its fields are broadcast to the open pages, and it
 * is the filter with which the record is fetched. Once an entry is found, SharedPoster captures
 * the poster on mounting and keeps the promise in a ref, so a chosen channel waits for that one
 * picture instead of starting another. If nothing is found, an empty message takes the poster's
 * place.
 */
import { pick } from 'es-toolkit'
import { useCallback, useEffect, useRef } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { TitleBar } from '@/components/bar/TitleBar'
import type { CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { sentBroadcast } from '@/core/share/getShareOptions'
import { Channels } from '@/core/share/ShareConfig'
import { AwesomePoster } from '@/page/company/board/AwesomePoster'
import { type AwesomeRoute, type AwesomeShare, awesomeRoute, getShareData } from '@/page/company/board/awesomeShare'
import { ContentShareHelper } from '@/page/post/actions/contentShare'
import { GetBaseChannelData, type PanelEntry } from '@/page/post/actions/panelEntries'
import { ShareBoard } from '@/page/post/bar/share/ShareBoard'

const { Stage, Poster, Board } = makeParts(tokens => ({
  Stage: scrollView({ flex: 1 }),
  // Smaller than it will be, and without the room that this leaves below.
  Poster: view({ marginTop: 16, marginBottom: -80, transform: [{ scale: 0.7 }], transformOrigin: 'top' }),
  Board: view({
    height: 200,
    marginHorizontal: 16,
    marginBottom: PADDING_BOTTOM || 16,
    paddingTop: 16,
    borderRadius: 16,
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * Built once as the module loads. A channel without data becomes an empty list, which flatMap
 * drops, so the row has no gaps and the others keep this order.
 */
const rows = {
  share_options: [
    Channels.DownloadImg,
    Channels.WeiXinFriend,
    Channels.WeiXinCircle,
    Channels.KeltoFeed,
    Channels.KeltoFriend,
    Channels.CompanyWeiXin,
    Channels.AliDingDing,
    Channels.ZiJieLark,
    Channels.SinaWeiBo,
    Channels.QQ,
  ].flatMap(channel => GetBaseChannelData(channel) ?? []),
}

/**
 * A field added to awesomeRoute is not broadcast until it is named here too.
 */
const posterFields = ['type', 'webcid', 'ejid', 'index', 'fr_webcid', 'poster_url', 'company', 'liveUrl'] as const

/** Shares an entry of the board of outstanding companies as a poster. */
export default function AwesomeSharePage() {
  const { react_id } = usePageContext()
  // The broadcast below depends on this object itself and not on its fields, so another object
  // with equal fields would be sent again.
  const query = useRoute(awesomeRoute)
  // Every open page hears it: of the route nothing goes along but what the poster is about.
  useEffect(() => sentBroadcast({ ...pick(query, posterFields), flag: 'show' }), [query])

  const record = useRecord({
    // Wrapped in an object so that a company no longer on the board still counts as a loaded
    // record. Its found is then undefined, which leads to the empty message below.
    fetcher: async (asked: AwesomeRoute) => ({ found: await getShareData(asked) }),
    filter: query,
  })
  const close = () => goBack(react_id)
  return (
    <Page
      CustomTitleBar={
        <TitleBar leftComponent={<ImageIcon source={DefaultIcons.close} label="关闭" onPress={close} />} />
      }
    >
      <RecordLoader record={record}>
        {({ found }) =>
          found ? (
            <SharedPoster data={found} onCancel={close} />
          ) : (
            <BlockLoader status="empty" emptyText="榜单上找不到它了，去看看别的公司吧" />
          )
        }
      </RecordLoader>
    </Page>
  )
}

/**
 * A component of its own because the capture needs the poster on screen: it mounts only with data,
 * so its frame is set when its effect runs.
 */
function SharedPoster({ data, onCancel }: { data: AwesomeShare; onCancel: () => void }) {
  const context = usePageContext()
  const frame = useRef<CaptureFrameHandle>(null)
  // Holds the promise and not its result, so that a choice made during the capture can join it.
  const uri = useRef<Promise<string | undefined>>(undefined)
  // The first call starts the capture and later calls get the same promise. While the frame is
  // missing, the ref stays undefined and the next call tries again. Only refs are read, so the
  // function never has to change and the effect below runs once per mounting.
  const handleViewShop = useCallback(() => {
    uri.current ??= frame.current?.capture()
    return uri.current
  }, [])
  // It is ready before anybody has chosen where it goes.
  useEffect(() => void handleViewShop(), [handleViewShop])

  const { send } = useSending(async ({ share_channel }: PanelEntry) => {
    // Usually the picture is already under way from the effect, and this waits only for what is
    // left of it.
    const image = await loading('正在生成图片', handleViewShop())
    if (image) {
      ContentShareHelper.ContentShareImage({ context, image, share_channel, fr: 'awesome_share' })
      return
    }
    // Without this, the promise that gave no image would be handed out again and each later choice
    // would fail alike. Cleared, the next choice captures anew.
    uri.current = undefined
    toast('图片处理失败')
  })
  return (
    <>
      <Stage showsVerticalScrollIndicator={false}>
        <Poster>
          <AwesomePoster ref={frame} data={data} />
        </Poster>
      </Stage>
      <Board>
        <ShareBoard data={rows} onChoose={send} onCancel={onCancel} />
      </Board>
    </>
  )
}
