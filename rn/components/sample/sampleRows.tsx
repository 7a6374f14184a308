/*
 * Makes numbered texts for sample lists and draws each as a themed row. Numbers start one past
 * `from`: 10 gives 11 to 20, so pages can follow on.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

const { Row } = makeParts(tokens => ({
  Row: text({
    padding: 16,
    fontSize: 15,
    lineHeight: 22,
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** Rows for the samples of lists. */
export const sampleRows = (from: number, count = 10) =>
  Array.from({ length: count }, (_, index) => `第 ${from + index + 1} 位同行`)

export const renderSampleRow = ({ item }: { item: string }) => <Row>{item}</Row>
