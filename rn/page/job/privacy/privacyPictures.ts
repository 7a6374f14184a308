import { getResourceUri } from '@/core/share/getResourceUri'
import cardFront from '@/resource/job/privacy/cardFront.png'
import cardLeft from '@/resource/job/privacy/cardLeft.png'
import cardRight from '@/resource/job/privacy/cardRight.png'
import darkGround from '@/resource/job/privacy/darkGround.png'
import ground from '@/resource/job/privacy/ground.png'
import recruiter from '@/resource/job/privacy/recruiter.png'
import robot from '@/resource/job/privacy/robot.png'

// The pictures that tell how a seeker stays unseen, by their addresses.

/** Behind them, on light pages and on dark ones. */
export const BG_IMAGE_1 = getResourceUri({ url: ground })
export const BG_IMAGE_2 = getResourceUri({ url: darkGround })
export const BG_IMAGE = BG_IMAGE_1

export const ROBOT_AVATAR = getResourceUri({ url: robot })
export const RECRUITOR_AVATAR = getResourceUri({ url: recruiter })

export const SLIDE_CARD_1 = getResourceUri({ url: cardLeft })
export const SLIDE_CARD_2 = getResourceUri({ url: cardFront })
export const SLIDE_CARD_3 = getResourceUri({ url: cardRight })
