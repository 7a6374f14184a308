/**
 * Draws one of a fixed set of line icons as an SVG path. Each key of this table names a path laid
 * out on a 16 by 16 grid, the same as the viewBox, and `keyof typeof shapes` makes the keys the
 * only names a caller may pass.
 */
const shapes = {
  search: 'M7 12.5a5.5 5.5 0 1 0 0-11 5.5 5.5 0 0 0 0 11ZM11 11l3.5 3.5',
  link: 'M6.5 9.5a3 3 0 0 0 4.3 0l2.8-2.8a3 3 0 0 0-4.3-4.3l-.9.9M9.5 6.5a3 3 0 0 0-4.3 0L2.4 9.3a3 3 0 0 0 4.3 4.3l.9-.9',
  back: 'M13.5 8h-11M7 3.5 2.5 8 7 12.5',
  enter: 'M13 3.5v3.7a2 2 0 0 1-2 2H3M6 6.2l-3 3 3 3',
  unfold: 'm6.5 4.5 3.5 3.5-3.5 3.5',
  close: 'm3.5 3.5 9 9m0-9-9 9',
  switches: 'M2 5h6m4 0h2M2 11h2m4 0h6M10 7a2 2 0 1 0 0-4 2 2 0 0 0 0 4ZM6 13a2 2 0 1 0 0-4 2 2 0 0 0 0 4Z',
}

export const Icon = ({ shape }: { shape: keyof typeof shapes }) => (
  <svg className="icon" viewBox="0 0 16 16" aria-hidden="true">
    <path d={shapes[shape]} />
  </svg>
)
