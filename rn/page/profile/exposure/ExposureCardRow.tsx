import type { ImageSourcePropType } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

interface Props {
  picture: ImageSourcePropType
  title: string
  /** What it is good for. */
  desc: string
  /** 0 until the member has it; nothing where nobody knows. */
  status?: number
  canHave: boolean
  isReceiving: boolean
  onReceive: () => void
  /** For who cannot have it yet. */
  onWait: () => void
}

const { Row, Picture, Words, Title, Desc } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Picture: image({ width: 56, height: 40 }),
  Words: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Desc: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A card that raises how often a profile is seen, and how the member gets it. */
export function ExposureCardRow({ picture, title, desc, status, canHave, isReceiving, onReceive, onWait }: Props) {
  const isUntaken = status === 0
  return (
    <Row>
      <Picture source={picture} />
      <Words>
        <Title numberOfLines={1}>{title}</Title>
        <Desc numberOfLines={2}>{desc}</Desc>
      </Words>
      {isUntaken ? (
        <Button
          type={canHave ? 'button_s_fixed_blue_round' : 'button_s_fixed_gray_round'}
          sending={isReceiving}
          onClick={canHave ? onReceive : onWait}
        >
          {canHave ? '立即领取' : '提前领取'}
        </Button>
      ) : (
        <Button type="button_s_fixed_gray_round" disabled>
          {status === undefined ? '暂不可领' : '已领取'}
        </Button>
      )}
    </Row>
  )
}
