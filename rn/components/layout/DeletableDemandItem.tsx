/*
 * Draws one demand as a card: its time and a delete button in the head, its text below. A press
 * only reports the `id`; the card stays until the caller stops rendering it or passes no `item`.
 * The button sits in an `ExposureTracker`, which gets the demand's text along with the event name.
 */
import { DemandItemParts } from '@/components/layout/DemandItemParts'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import bin from '@/resource/kit/icon/bin.png'

interface Demand {
  /**
   * Goes back to `onDelete` just as it came, number or string.
   */
  id: number | string
  one_word_demand: string
  crtime: string
}

interface Props {
  item?: Demand
  onDelete: (id: Demand['id']) => void
}

const { Container, Content, Header, TimeText, DeleteIcon, ContentText } = DemandItemParts

/** What the member once asked for, which can be taken back. */
export function DeletableDemandItem({ item, onDelete }: Props) {
  if (!item) return null
  const { id, one_word_demand, crtime } = item
  return (
    <Container>
      <Content>
        <Header>
          <TimeText>{crtime}</TimeText>
          <ExposureTracker event="list.delete_btn" extra={{ text: one_word_demand }}>
            <KTTouchableOpacity accessibilityLabel="删除" hitSlop={14} onPress={() => onDelete(id)}>
              <DeleteIcon source={bin} />
            </KTTouchableOpacity>
          </ExposureTracker>
        </Header>
        <ContentText>{one_word_demand}</ContentText>
      </Content>
    </Container>
  )
}
