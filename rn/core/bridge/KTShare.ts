import { shareToChannel } from '@/core/share/shareToChannel'

export const KTShare = { shareToChannel }
