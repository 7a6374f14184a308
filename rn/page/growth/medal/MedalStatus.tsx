/*
 * Shows a medal's status as a word in a pill. 0, 1 and 3 have words of their own; every other
 * number reads as 已获得, and so does a missing status, which counts as 2.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  status?: number
}

const { Pill, Label } = makeParts(() => ({
  Pill: view({
    justifyContent: 'center',
    height: 26,
    marginTop: 12,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: '#ffffff26',
  }),
  Label: text({ fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: '#fff' }),
}))

const words: Record<number, string> = { 0: '未获得', 1: '待领取', 3: '佩戴中' }

/** How the member stands to a medal. */
export const MedalStatus = ({ status = 2 }: Props) => (
  <Pill>
    <Label>{words[status] ?? '已获得'}</Label>
  </Pill>
)
