import { plainRunText } from '@/components/richText/markup/plainRunText'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/** What an ad shows, for those who cannot see it. */
export const adLabel = ({ title, brand }: Pick<AdRecord, 'title' | 'brand'>) => plainRunText(title || brand) || '广告'
