/*
 * Draws the buttons to the previous and next page with the place between them, and nothing at all
 * for a list of one page or none. The current page belongs to the caller, who must pass the new
 * one back after `onChange`.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Counted from 0, but shown from 1: page 0 of 2 reads "1 / 2", its back button is disabled and
   * the other one asks for page 1.
   */
  page: number
  /** Of all pages. */
  count: number
  onChange: (page: number) => void
}

const { Row, Place } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 8 }),
  Place: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** Leads from one page of a list to another. */
export const Pager = ({ page, count, onChange }: Props) =>
  count > 1 ? (
    <Row>
      <Button type="button_s_exact_gray_round" disabled={page === 0} onClick={() => onChange(page - 1)}>
        上一页
      </Button>
      <Place>{`${page + 1} / ${count}`}</Place>
      <Button type="button_s_exact_gray_round" disabled={page >= count - 1} onClick={() => onChange(page + 1)}>
        下一页
      </Button>
    </Row>
  ) : null
