/*
 * Shows the summary of a topic as a column of cards, each with an optional title, and closes with
 * a note that it was made by AI. The entries come ready from the topic's header, so nothing is
 * loaded here; without any, the note stands alone. The whole is wrapped in an exposure tracker
 * that carries the topic's id. Entries are keyed by their text, which therefore has to differ
 * within one summary.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props {
  ai_summary: GlobalTopicHeaderData['ai_summary']
  topic_id?: number | string
}

/**
 * The least height equals that of `Posts` in the topic page, which holds either this block or the
 * list of posts.
 */
const { Block, Entry, Title, Words, Note } = makeParts(tokens => ({
  Block: view({ minHeight: 400, padding: 16, gap: 12 }),
  Entry: view({ padding: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Title: text({ marginBottom: 6, fontSize: 15, fontWeight: 'bold', lineHeight: 21, color: tokens['common-primary'] }),
  Words: text({ fontSize: 15, lineHeight: 24, color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, textAlign: 'center', color: tokens['common-tertiary'] }),
}))

/** What members say in a topic, in short. */
export const AiSummaryBlock = ({ ai_summary = [], topic_id }: Props) => (
  <ExposureTracker
    event="gossip_global_topic_list.all.ai_summary"
    exposureKey="ai-summary"
    once
    click={false}
    wrap
    extra={{ topic_id }}
  >
    <Block>
      {ai_summary.map(({ title, text }) => (
        <Entry key={text}>
          {title ? <Title>{title}</Title> : null}
          <Words>{text}</Words>
        </Entry>
      ))}
      <Note>由 AI 根据话题内容总结，仅供参考</Note>
    </Block>
  </ExposureTracker>
)
