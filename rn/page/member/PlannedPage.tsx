import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'

interface Props {
  title: string
  words: string
}

/** A page that is still to be built: it says what will stand there. */
export const PlannedPage = ({ title, words }: Props) => (
  <Page pageTitle={title}>
    <BlockLoader status="empty" emptyText={words} />
  </Page>
)
