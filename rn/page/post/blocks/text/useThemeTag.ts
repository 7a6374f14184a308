import { useMemo } from 'react'
import { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import type { ThemeTag } from '@/page/record/feed/PostBlock'

/** The theme of a post, for a card without a store. Its list brings another record when the theme is followed elsewhere. */
export const useThemeTag = (tag?: ThemeTag) => useMemo(() => tag && new ThemeTagStore(tag), [tag])
