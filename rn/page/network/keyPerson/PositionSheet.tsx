/*
 * Shows a company's positions in a modal, a row for each with its head count, under a title that
 * carries the total of the summary. A press on a row hands the bare position name to onChoose and
 * does nothing else, so closing the sheet is up to the owner, who also holds visible.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import type { KPCompanyInfo } from '@/page/network/keyPerson/companyKpApi'

interface Props {
  visible: boolean
  /**
   * While it is undefined, the default {} gives a title without a number and a list without rows.
   */
  summary?: KPCompanyInfo['kp_summary']
  onChoose: (position: string) => void
  onClose: () => void
}

const { Scroll, Row, Name, Total } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0 }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: tokens['common-border'],
  }),
  Name: text({ flex: 1, fontSize: 15, lineHeight: 21, color: tokens['common-primary'] }),
  Total: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

/** All positions of a company in which somebody decides. */
export const PositionSheet = ({ visible, summary = {}, onChoose, onClose }: Props) => (
  <PopupModal visible={visible} title={`关键决策人 ${summary.total ?? ''}`.trim()} footer={null} onClose={onClose}>
    <Scroll>
      {summary.positions?.map(({ name, total = 0 }) => (
        <Row key={name} onPress={() => onChoose(name)}>
          <Name numberOfLines={1}>{name}</Name>
          <Total>{`${total}人`}</Total>
        </Row>
      ))}
    </Scroll>
  </PopupModal>
)
