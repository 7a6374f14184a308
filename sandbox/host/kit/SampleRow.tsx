import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Row, Text } = makeParts(tokens => ({
  Row: view({
    justifyContent: 'center',
    height: 64,
    marginBottom: 1,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Text: text({ fontSize: 15, color: tokens['common-primary'] }),
}))

/** A row of the lists that bars and tabs are tried on. */
export const SampleRow = ({ children }: { children: string }) => (
  <Row>
    <Text>{children}</Text>
  </Row>
)
