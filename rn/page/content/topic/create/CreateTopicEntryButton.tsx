/*
 * Joins the floating button to the form for a new topic: a tap opens the form's link, then records
 * the tap with the tab it came from.
 */
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { FloatButton, type FloatButtonProps } from '@/page/content/topic/create/FloatButton'

/**
 * Label and tap are left out, as this button sets both itself.
 */
interface Props extends Omit<FloatButtonProps, 'text' | 'onPress'> {
  /** The tab over which it floats. */
  logTabType: string
}

/** Leads to a new topic. */
export function CreateTopicEntryButton({ logTabType, ...button }: Props) {
  const context = usePageContext()
  const open = useTapOnce(() => {
    openSchemaThrottle(context, 'vornkelto://rct?component=TopicCreate&showClose=0&_inWorkflow_=1')
    trackEvent('gossip_topics_square.all.create_topic.click', { tab_type: logTabType })
  })
  return <FloatButton {...button} text="创建话题" onPress={open} />
}
