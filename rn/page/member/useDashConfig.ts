import { useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { kt_get } from '@/core/request/kt_get'
import { useEffectEvent } from '@/core/util/useEffectEvent'

interface Options<Config> {
  feature?: string
  key?: string
  /** Holds until the server has said otherwise. */
  default_config?: Config
}

/** A record, a list or a text that holds something. A mere number or flag is no configuration. */
const isFilled = (value: unknown) => Object.keys(Object(value)).length > 0

/** A value that is set on the server by its feature and key. It never fails; `init` says whether it was asked for. */
export function useDashConfig<Config = Record<string, unknown>>({
  feature = '',
  key = '',
  default_config = {} as Config,
}: Options<Config> = {}) {
  const [state, setState] = useState({ dash_config: default_config, init: false })

  const loadConfig = useEffectEvent(async () => {
    const reply = await kt_get<{ data?: Config }>(
      '/sdk/member/get_dash_config',
      { feature, key },
      AppConfig.node,
    ).catch((): { data?: Config } => ({}))
    setState({ dash_config: isFilled(reply.data) ? (reply.data as Config) : default_config, init: true })
    return reply
  })
  useEffect(() => {
    loadConfig()
  }, [])

  return { ...state, loadConfig }
}
