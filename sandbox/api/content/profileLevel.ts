import { Hono } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import { ownUser } from '../../world/ownUser'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Whether a profile says enough for its owner to publish: of the sample people, one without any work does not yet. */
export const profileLevel = new Hono<ApiEnv>().basePath('/web/sdk/profile/forward')

profileLevel.get('/get_profile_level', c =>
  c.var.member.id === 1002 && !ownUser(c.var.world, 1002).work_exp?.length
    ? ok(c, {
        profile_level: 0,
        target_url: screenRoute('EditWorkExp', { id: -1, scene: 'work', isChainInterception: 1 }),
        title: '先让大家认识你',
        text: '补上一段工作或实习经历，就可以发帖和评论了。大约需要一分钟。',
        left_button: '以后再说',
        right_button: '去完善',
      })
    : ok(c, { profile_level: 3 }),
)
