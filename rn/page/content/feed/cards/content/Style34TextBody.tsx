import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CardText } from '@/page/post/blocks/text/CardText'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'
import type { CardBody } from '@/page/record/feed/contentBlocks'

interface Props {
  cardData: CardBody
  /** The links of the title open too. */
  newRichText?: boolean
  /** A press beside the links. */
  onPress?: () => void
  onLongPress?: () => void
  /** A press on a link, before it opens. */
  onPressUrl?: (url: string) => void
}

const { Words } = makeParts(() => ({ Words: view({ gap: 6 }) }))

/** The words of a body card. */
export const Style34TextBody = ({ cardData: { title, text }, newRichText, ...presses }: Props) => (
  <Words>
    <TitleCore title={title} displayIcon={false} newRichText={newRichText} />
    <CardText text={text} fontSize={15} lineSpace={4} numberOfLines={5} folds {...presses} />
  </Words>
)

Style34TextBody.showCard = ({ title, text }: CardBody) => Boolean(title?.trim() || text?.trim())
