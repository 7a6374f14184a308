import { toast } from '@/core/message/toast'

/** For a tap on what the host alone can do, where it is too old for that. */
export const tellOldHost = () => toast('请在栖栖客户端中打开')
