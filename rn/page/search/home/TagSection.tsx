export interface TagSectionProps {
  type?: string
  tags?: readonly string[]
  title?: string
  show_more?: boolean
  show_clear_all?: boolean
  show_tag_delete?: boolean
  clickClearAll?: () => void
  clickTag?: (tag: string) => void
  clickDelTag?: (tag: string) => void
}

/** Words under a title. */
export const TagSection = (_props: TagSectionProps) => null

export const SearchHistorySection = (props: TagSectionProps) => (
  <TagSection type="history" title="搜索历史" {...props} />
)

export const SearchRecommendSection = (props: TagSectionProps) => (
  <TagSection type="recommend" title="搜索推荐" {...props} />
)
