import { AppConfig } from '@/core/config/AppConfig'
import { keepFromToast } from '@/core/message/keepFromToast'
import { currentPage } from '@/core/page/currentPage'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { get } from '@/core/request/formPost'
import type { Reply } from '@/core/request/Reply'
import type { RequestError } from '@/core/request/RequestError'
import { parse_json_for_jobs_workbench } from '@/core/request/readReply'
import { scriptFetch } from '@/core/request/scriptFetch'
import { appendParams } from '@/core/util/urls'

interface Options {
  /** `parse_json_info2` where the fields of a refusal decide what comes next. */
  read?: <Fields>(response: Response) => Promise<Reply<Fields> | undefined>
  /** The recruiter decided or spent something: a failure is told also when the page is gone. */
  outlivesPage?: boolean
}

const timeLimit = 15_000
const unanswered = '暂时无法查看，请稍后再试'

/**
 * Asks the web host for a page of recruiters. It rejects also after an expired login or a lost seat, of which the member
 * has been told by then: no toast follows.
 */
export async function workbenchGet<Fields = unknown>(
  path: string,
  params: object = {},
  { read = parse_json_for_jobs_workbench, outlivesPage = false }: Options = {},
): Promise<Reply<Fields>> {
  if (!path) throw new Error('url is exptected!')
  const address = appendParams(AppConfig.node + path, { ...currentPage.credentials, ...params })
  const response = await (outlivesPage ? fetch_timeout(scriptFetch(address), timeLimit) : get(address))
  const reply = await read<Fields>(response)
  if (reply) return reply
  keepFromToast(unanswered)
  throw { msg: unanswered, message: unanswered } satisfies RequestError
}
