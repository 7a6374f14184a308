import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

/** The member has picked a picture for anonymous posts in the host, which has uploaded it. */
export const avatarPicked = hostEventOf('upload_gossip_avatar', record({ url: text }, 'url'))
