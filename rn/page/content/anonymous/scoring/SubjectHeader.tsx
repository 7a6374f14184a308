/*
 * Draws one row with a small cover, a fixed label and the title, cut to a single line.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ScoreCoverImage } from '@/page/content/anonymous/scoring/ScoreCoverImage'

interface NamedSubject {
  title: string
  /**
   * A local_url wins over url; with neither, the image gets an undefined uri.
   */
  cover?: { local_url?: string; url?: string }
}

/**
 * The row's gap of 8 also falls between label and title; the margin of -8 takes it back.
 */
const { Row, Label, Title } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  Label: text({ fontSize: 14, color: tokens['common-secondary'] }),
  Title: text({ flex: 1, marginLeft: -8, fontSize: 14, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** Names the theme under which a post is to be scored. */
export const SubjectHeader = ({ title, cover }: NamedSubject) => (
  <Row>
    <ScoreCoverImage uri={cover?.local_url || cover?.url} size={32} />
    <Label>评分主题为：</Label>
    <Title numberOfLines={1}>{title}</Title>
  </Row>
)
