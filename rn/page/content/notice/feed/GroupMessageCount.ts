/*
 * Passes on the shared GroupMessageCountTag unchanged under a feed name.
 */
import { GroupMessageCountTag } from '@/components/avatar/GroupMessageCountTag'

export const GroupMessageCount = GroupMessageCountTag
