import { useMemo } from 'react'
import { ThemeTagStore } from '@/page/content/post/blocks/text/ThemeTagStore'
import type { ThemeTag } from '@/page/content/record/feed/PostBlock'

/** The theme of a post, for a card without a store. Its list brings another record when the theme is followed elsewhere. */
export const useThemeTag = (tag?: ThemeTag) => useMemo(() => tag && new ThemeTagStore(tag), [tag])
