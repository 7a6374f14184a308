/*
 * Draws the notes that stand above an anonymous post. GossipMarks lays out the marks and leaves a
 * place for children between the chosen mark and the notice, and BeforeGossipHeader fills that
 * place with the publishing status. Both read everything from the one gossip record, and marks
 * without a value of their own leave no row behind.
 */
import type { PropsWithChildren } from 'react'
import { Image } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { NoticeBar } from '@/page/post/blocks/text/NoticeBar'
import type { Gossip } from '@/page/record/gossip/Gossip'
import chosen from '@/resource/gossip/chosen.png'

interface Props {
  gossip: Gossip
  onPublishFinish?: () => void
  rePublishFeed?: () => void
}

/**
 * Text in a row does not shrink by itself in React Native; flexShrink keeps a long tip beside its
 * icon instead of running past the edge.
 */
const { Line, Note } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 }),
  Note: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

const small = { width: 12, height: 12 }
const apart = { marginBottom: 8 }

/** What there is to know of a post before one reads it. How its publishing stands comes in between. */
export function GossipMarks({ gossip, children }: PropsWithChildren<{ gossip: Gossip }>) {
  const { tokens } = useTheme()
  // Only the value 2 of is_excellent_gossip shows the chosen mark, so 1 shows none. Either
  // is_freeze or is_company_complaint is enough to turn the notice from info to warning.
  const { is_excellent_gossip, short_suspicious_text, is_freeze, is_company_complaint, push_tip } = gossip
  return (
    <>
      {is_excellent_gossip === 2 ? (
        <Line>
          <Image source={chosen} style={small} />
          <Note>圈主精选</Note>
        </Line>
      ) : null}
      {children}
      <NoticeBar
        data={short_suspicious_text}
        type={is_freeze || is_company_complaint ? 'warning' : 'info'}
        style={apart}
      />
      {push_tip ? (
        <Line>
          <IconPicture kind="info" size={12} color={tokens['common-tertiary']} />
          <Note numberOfLines={1}>{push_tip}</Note>
        </Line>
      ) : null}
    </>
  )
}

/**
 * An empty publish_error_msg also gives way to the task's own error text, since `||` passes over
 * empty strings. A post without an id yet sends '' as content_id, not the text "undefined", and an
 * id of 0 stays "0".
 */
export const BeforeGossipHeader = ({ gossip, onPublishFinish, rePublishFeed }: Props) => (
  <GossipMarks gossip={gossip}>
    <PublishStatusView
      local_task_status={gossip.local_task_status}
      publish_error_msg={gossip.publish_error_msg || gossip.lcoal_task_error_str_key}
      publish_success_tip={gossip.publish_tip_new}
      publish_progress={gossip.publish_progress}
      hash={gossip.hash}
      onFinish={onPublishFinish}
      rePublishFeed={rePublishFeed}
      content_type="gossip"
      content_id={String(gossip.id ?? '')}
      is_company={Boolean(gossip.gossip_category)}
    />
  </GossipMarks>
)
