/*
 * Draws the steps as a timeline: a dot on a rail, a thread down to the next dot, and the words
 * beside it. The order is taken as it comes and nothing is sorted, so the colour for the newest
 * goes to index 0 whatever its time says. Without steps the panel stays, empty.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { Status, Time } from '@/page/job/record/deliveryCardParts'
import { deliveryStatusOf } from '@/page/job/record/statusNew'

interface Props {
  /** The newest first. */
  steps: readonly { status?: number; time?: string }[]
}

/**
 * Panel has no padding below because Words already leaves 18 under every step. That space belongs
 * to the row, and the rail stretches to the height of the row, so Thread fills it and reaches the
 * next step without a gap.
 */
const { Panel, Step, Rail, Dot, Thread, Words, Head, Desc } = makeParts(tokens => ({
  Panel: view({
    marginTop: 12,
    marginHorizontal: 12,
    padding: 14,
    paddingBottom: 0,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Step: view({ flexDirection: 'row', gap: 10 }),
  Rail: view({ alignItems: 'center', width: 8, paddingTop: 6 }),
  Dot: view(
    { width: 8, height: 8, borderRadius: 4, backgroundColor: tokens['common-tertiary'] },
    { newest: { backgroundColor: tokens['common-blue'] } },
  ),
  Thread: view({ flex: 1, width: 1, marginTop: 4, backgroundColor: tokens['common-border'] }),
  Words: view({ flex: 1, paddingBottom: 18 }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Desc: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** What became of a resume, step by step. */
export const DeliverySteps = ({ steps }: Props) => (
  <Panel>
    {steps.map(({ status, time }, index) => {
      // A status without text is shown as 状态更新, and one without desc gets no second line. Of three
      // steps, 0 and 1 have a thread and 2 has none. Within this callback text is the wording, not
      // the imported part.
      const { text, desc } = deliveryStatusOf(status)
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same may happen twice, and nothing moves
        <Step key={index}>
          <Rail>
            <Dot newest={index === 0} />
            {index < steps.length - 1 ? <Thread /> : null}
          </Rail>
          <Words>
            <Head>
              <Status status={status}>{text ?? '状态更新'}</Status>
              <Time>{time}</Time>
            </Head>
            {desc ? <Desc>{desc}</Desc> : null}
          </Words>
        </Step>
      )
    })}
  </Panel>
)
