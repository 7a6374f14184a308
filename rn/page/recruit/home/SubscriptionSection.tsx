/*
 * Draws the recruiter's talent subscriptions from the tab's state, or an empty state with a large
 * button when there are none. The small button in the head and the large one share one handler, so
 * both start the same flow. If the status allows an import, that offer stands above either of the
 * two, and a finished import calls the tab's fetchUserInfo.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import type { RecruiterTab } from '@/page/recruit/home/RecruiterTab'
import { addSubscription } from '@/page/recruit/subscription/addSubscription'
import { ImportSubscriptions } from '@/page/recruit/subscription/ImportSubscriptions'
import { isFull } from '@/page/recruit/subscription/subscriptions'
import { TalentSubscribeItem } from '@/page/recruit/subscription/TalentSubscribeItem'

/**
 * With isLow the section leaves 100 below itself where it otherwise leaves 10.
 */
const { Section, Head, Title, Add, AddWords, Wide } = makeParts(tokens => ({
  Section: view({ marginBottom: 10, paddingTop: 16, paddingHorizontal: 12 }, { isLow: { marginBottom: 100 } }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingBottom: 12 }),
  Title: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Add: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
  AddWords: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Wide: part(Button, { marginTop: 24 }),
}))

/** What the recruiter looks for, in the place of the talents; or the way to a first subscription. */
export const SubscriptionSection = observer(function SubscriptionSection({ tab }: { tab: RecruiterTab }) {
  const { tokens } = useTheme()
  // The status may not be there yet; the empty default lets can_import_subscribe be read all the
  // same, and the import is then simply not offered.
  const { jds, status = {}, isUIV6, variables } = tab
  // A missing list counts as an empty one and leads to the empty state.
  const { list = [] } = jds.subscriptions
  // Whether the list is full is worked out at the tap and not while drawing, so the handler goes
  // by the subscriptions that the store holds at that moment.
  const handleAddSubscribe = () => addSubscription(isFull(jds.subscriptions), 'home_tab3')
  return (
    <Section isLow={isUIV6 || isIOS()}>
      <Head>
        <Title accessibilityRole="header">人才订阅</Title>
        <Add accessibilityRole="button" hitSlop={10} pressThrottle={500} onPress={handleAddSubscribe}>
          <IconPicture kind="plus" size={12} color={tokens['common-secondary']} />
          <AddWords>添加订阅</AddWords>
        </Add>
      </Head>
      {status.can_import_subscribe ? <ImportSubscriptions onImported={tab.fetchUserInfo} /> : null}
      {list.length > 0 ? (
        <TalentSubscribeItem
          data={list}
          status={status}
          handedOn={{
            sid: jds.log_sid,
            jdinfo: jds.currentJdInfo,
            showJdMatchTagsForTalentMatch: variables.jobs_talent_list_show_match_tags === 'a',
            communicateNowCommercializeSwitch: variables.communicate_now_commercialize_switch,
          }}
          clearListBadge={jds.clearListBadge}
        />
      ) : (
        <>
          <EmptyPageView title="添加人才订阅，接收最新人才动态" />
          <Wide
            type={isUIV6 ? 'button_xl_block_black_round' : 'button_m_exact_blue_round'}
            pressThrottle={500}
            onClick={handleAddSubscribe}
          >
            立即添加
          </Wide>
        </>
      )}
    </Section>
  )
})
