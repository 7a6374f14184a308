/*
 * Draws the received gifts as a grid of three columns that grows page by page. `nameType` goes
 * into the filter of the paged list, whose records become tiles that link to the sender and report
 * when they are seen. The width measured on the frame sets the scale for the tiles. Below the grid
 * a trigger asks for the next page when it comes into view, and the footer tells how loading
 * stands.
 */
import { View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { GridLayout } from '@/components/layout/GridLayout'
import { useLayoutScale } from '@/components/layout/useLayoutScale'
import { ListStatusFooter } from '@/components/loader/ListStatusFooter'
import { makeParts } from '@/components/parts/makeParts'
import { part, scrollView, text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { InView } from '@/core/exposure/InView'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { GiftIcon } from '@/page/growth/GiftIcon'
import { GiftName } from '@/page/growth/gift/GiftName'
import { fetchGiftHistory } from '@/page/growth/gift/giftApi'
import { memberTarget } from '@/page/growth/gift/memberTarget'

/**
 * `nameType` is passed on to `fetchGiftHistory`, which sends it to the server only when it is
 * above 0.
 */
interface Props {
  /** Read by the tabs around it. */
  tabLabel?: string
  /** 0 for all, 1 for gifts under real names, 2 for those under nicknames. */
  nameType: number
}

/**
 * The icon is laid over the top of the tile and takes no room in it, so the tile's own top padding
 * is what pushes the name below the picture. The trigger is empty and needs its height to have
 * something that can come into view.
 */
const { List, Frame, Tile, Icon, Name, Sender, SenderName, Trigger } = makeParts((tokens, isDark) => ({
  List: scrollView({ backgroundColor: tokens['bg-card'] }),
  Frame: view({ margin: 11 }),
  Tile: view({ borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['tag-gray-bg'] }),
  Icon: view({ position: 'absolute', top: 0, right: 0, left: 0 }),
  Name: part(GiftName, {
    marginTop: 4,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: isDark ? tokens['common-secondary'] : '#6E727A',
  }),
  Sender: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 6 }),
  SenderName: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-primary'] }),
  Trigger: view({ height: 40 }),
}))

/** What the member has got, and from whom. */
export function ReceivedGiftList({ nameType }: Props) {
  const { auth_info } = usePageContext()
  const gifts = usePagedList({ fetcher: fetchGiftHistory, filter: { category: 'received', nameType } })
  // The sizes are meant for a frame 353 wide, which is what a screen of 375 leaves between two
  // margins of 11.
  const [scale, onLayout] = useLayoutScale(353)
  const { list, loaderStatus, fetchMore } = gifts
  // Three tiles of 107 take 321 of the 353 and leave 32 for the two gaps between them.
  const width = scale(107)

  // A tile is 127 high and the icon ends 20 above its bottom, so the picture gets 107 by 107. The
  // padding of 104 leaves 23 for the name, whose margin of 4 and line of 16 do not scale. The
  // trigger stands there only while the status is empty: during loading, after a failure or at the
  // end it is gone, and a failed page waits for a tap on the footer.
  return (
    <InView mode="scrollView">
      <List>
        <Frame onLayout={onLayout}>
          <GridLayout column={3} rowSpacing={12}>
            {list.map(({ id, gift_id = '', uinfo = {} }) => (
              <ExposureTracker
                key={id}
                event="my_recieve.gift_list"
                extra={{ gift_id, send_uid: uinfo.uid }}
                accessibilityRole="none"
              >
                <View>
                  <HrefLink href={memberTarget(uinfo, auth_info.u)}>
                    <View style={{ width }}>
                      <Tile style={{ height: scale(127), paddingTop: scale(104) }}>
                        <Icon style={{ bottom: scale(20) }}>
                          <GiftIcon giftId={gift_id} />
                        </Icon>
                        <Name giftId={gift_id} numberOfLines={1} />
                      </Tile>
                      <Sender>
                        <Avatar uri={uinfo.avatar} size={18} shape="round" />
                        <SenderName numberOfLines={1}>{uinfo.realname}</SenderName>
                      </Sender>
                    </View>
                  </HrefLink>
                </View>
              </ExposureTracker>
            ))}
          </GridLayout>
        </Frame>
        {loaderStatus === '' ? (
          <InView onShow={fetchMore}>
            <Trigger />
          </InView>
        ) : null}
        <ListStatusFooter
          status={loaderStatus}
          emptyText="看来送礼的驯鹿迷路了，别担心我们会帮他找到路的～"
          finishedText=""
          clickError={fetchMore}
        />
      </List>
    </InView>
  )
}
