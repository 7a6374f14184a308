import { use } from 'react'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'
import { CardPlaceContext } from '@/page/content/circle/item/CardPlace'

/** A topic as the cards of circles name it. */
export const cardTopic = record({ id, name: text, desc: text, target: text, feed_cnt: number }, 'id', 'name')

export interface CardTopic extends Shaped<typeof cardTopic> {}

/** Opens a topic of the circle in which the card stands. */
export function useOpenTopic() {
  const context = usePageContext()
  const { webcid, circle_type, from: fr } = use(CardPlaceContext)
  return ({ id: topic_id, target }: CardTopic) =>
    openSchemaThrottle(context, target || screenRoute('CircleTopicPage', { topic_id, webcid, circle_type, fr }))
}
