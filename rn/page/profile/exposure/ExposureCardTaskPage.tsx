/*
 * Draws the page on which a member completes two tasks, tags and a description for the latest job,
 * and then receives exposure cards. State and requests live in useExposureTask; this component
 * adds only the scrolling, the way out and the words. A card that can be had is received straight
 * from its row, while a tap on one that cannot be had yet marks the open tasks and scrolls to
 * them. Without a job there are no tasks to show, and the page offers to add one instead.
 */
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { IconPicture } from '@/components/icon/IconPicture'
import { TextRow } from '@/components/input/TextRow'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useTheme } from '@/components/theme/useTheme'
import { useLeave } from '@/core/form/useLeave'
import { toast } from '@/core/message/toast'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openEditWorkExp } from '@/page/person/editExperience'
import { ExposureCardRow } from '@/page/profile/exposure/ExposureCardRow'
import { ExposureTaskParts } from '@/page/profile/exposure/ExposureTaskParts'
import type { ExposureCard } from '@/page/profile/exposure/exposureTask'
import { useExposureTask } from '@/page/profile/exposure/useExposureTask'
import companyLogo from '@/resource/profile/experience/work.png'
import specialCard from '@/resource/profile/exposure/specialCard.png'
import superCard from '@/resource/profile/exposure/superCard.png'

const { Scroll, RoundButton, Head, Heading, Hint, Block, Exp, Logo, Company, Position, TaskHead, Task, State } =
  ExposureTaskParts
const { Chips, Foot } = ExposureTaskParts

/**
 * The literal types from 'as const' matter here: card is the key into the statuses, canHave,
 * receive and askEarly, and a plain string would not do for them. The other fields are spread into
 * the row as its props.
 */
const offers = [
  { card: 'super_card', picture: superCard, title: '超级曝光卡', desc: '主页优先推荐给同行和招聘方' },
  { card: 'special_card', picture: specialCard, title: '特别曝光卡', desc: '写好描述、选好标签后领取' },
] as const

/** Where the tasks begin. */
const tasksAt = 250

/** Members who describe their latest job get cards that let more people see them. */
export default function ExposureCardTaskPage() {
  const { tokens } = useTheme()
  // The hook's canHave is kept per card, but isReceiving is one flag for both, so while one card
  // is being received each row with an untaken card shows its button as sending.
  const { task, exp, form, chooseTags, isEarly, askEarly, canHave, isReceiving, receive } = useExposureTask()
  // Empty until the tasks are drawn, because the list exists only once the record has loaded and
  // has a job.
  const scroll = useRef<ScrollView>(null)
  // Told whether the form has changes, so that the back button can take an unsaved description
  // into account.
  const leave = useLeave(form.isChanged)
  // The id -1 opens the editor for a new job. Used only where the member has none.
  const addJob = useTapOnce(() => openEditWorkExp(-1, { from: 'exposure_card' }))
  // Handed to a row whose card is untaken and cannot be had yet. Asking early is what turns the
  // open tasks to the missing state; the scroll then brings them into view, whatever askEarly
  // answers.
  const wait = (card: ExposureCard) => {
    askEarly(card)
    scroll.current?.scrollTo({ y: tasksAt, animated: true })
  }
  const explain = () => toast('只有通过本页面完成任务才可领取曝光卡')
  // Done wins over early. A finished task reads 已完成 even after an early request; an open one reads
  // 待完成 at first and 还差这一步, in the missing colour, once the member has asked early.
  const stateOf = (isDone: unknown) => (
    <State done={Boolean(isDone)} missing={isEarly && !isDone}>
      {isDone ? '已完成' : isEarly ? '还差这一步' : '待完成'}
    </State>
  )
  const icon = { size: 16, color: tokens['common-primary'] }
  // Built outside the loader, so the way back and the help do not depend on the record having
  // loaded.
  const bar = (
    <TitleBar
      title="领取曝光卡"
      leftComponent={
        <RoundButton accessibilityLabel="返回" onPress={leave}>
          <IconPicture kind="back" {...icon} />
        </RoundButton>
      }
      rightComponent={
        <RoundButton accessibilityLabel="说明" onPress={explain}>
          <IconPicture kind="help" {...icon} />
        </RoundButton>
      }
    />
  )
  // Taps are handled while the keyboard is open, so saving right after typing takes one tap; by
  // default the first would only close the keyboard. The save button stays disabled until the form
  // has changes.
  return (
    <Page CustomTitleBar={bar}>
      <RecordLoader record={task}>
        {({ satisfy_desc, satisfy_tags, lasted_exp_censor, cards }) =>
          exp ? (
            <Scroll ref={scroll} keyboardShouldPersistTaps="handled">
              <Head>
                <Heading>介绍最近的工作，领取曝光卡</Heading>
                <Hint>完成两个小任务，让更多同行和招聘方看到你</Hint>
              </Head>
              <Block>
                {offers.map(({ card, ...offer }) => (
                  <ExposureCardRow
                    key={card}
                    {...offer}
                    status={cards?.[card]?.card_status}
                    canHave={canHave[card]}
                    isReceiving={isReceiving}
                    onReceive={() => receive(card)}
                    onWait={() => wait(card)}
                  />
                ))}
              </Block>
              <Block>
                <Exp>
                  <Logo source={exp.clogo ? { uri: exp.clogo } : companyLogo} />
                  <Company numberOfLines={1}>{exp.company}</Company>
                  <Position numberOfLines={1}>{exp.position}</Position>
                </Exp>
                {lasted_exp_censor ? <Hint>当前经历审核中，通过后才算完成任务</Hint> : null}
                <TaskHead>
                  <Task>技能标签</Task>
                  {stateOf(satisfy_tags)}
                  <Button type="button_xs_fixed_gray_round" pressThrottle={500} onClick={chooseTags}>
                    {exp.exp_tags?.length ? '修改' : '去选择'}
                  </Button>
                </TaskHead>
                {exp.exp_tags?.length ? (
                  <Chips>
                    {exp.exp_tags.map(tag => (
                      <ChoiceChip key={tag} size="s" label={tag} />
                    ))}
                  </Chips>
                ) : null}
              </Block>
              <TextRow
                title="工作描述"
                value={form.values.description}
                placeholder="在这里负责什么，做成了什么，用数字说话更有说服力"
                maxLength={1000}
                onChangeText={description => form.set({ description })}
              />
              <Foot>
                {stateOf(satisfy_desc)}
                <Button
                  type="button_m_exact_blue_round"
                  disabled={!form.isChanged}
                  sending={form.isSending}
                  onClick={form.submit}
                >
                  保存描述
                </Button>
              </Foot>
            </Scroll>
          ) : (
            <EmptyPageView
              title="还没有工作经历"
              subtitle="添加最近的工作后，就能完成任务领取曝光卡"
              btnText="添加"
              btnClick={addJob}
            />
          )
        }
      </RecordLoader>
    </Page>
  )
}
