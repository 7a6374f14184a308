import { isAgreed } from '@/core/message/showDialog'

/** Whether somebody is to have the member's phone number. It cannot be taken back: no tap alone gives it. */
export const agreeToShareNumber = (name = '对方') => isAgreed('交换手机号', `同意后，你和${name}可以看到彼此的手机号`)
