import { useContactCard } from '@/page/network/card/context/ContactCardContext'
import { ShowcaseLine } from '@/page/person/showcase/ShowcaseLine'

/** Whom the person hires or looks for. Of somebody who is hidden it would tell too much. */
export function CardShowcase() {
  const { card = {}, needBlur } = useContactCard()
  const isHidden = needBlur || card.blur_name || card.blur_base || card.blur_position
  return isHidden ? null : <ShowcaseLine showcase={card.showcase} />
}
