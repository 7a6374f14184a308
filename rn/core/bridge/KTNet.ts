import { devHost, ktGet, ktPost, NODE_HOST } from '@/core/request/ktRequest'

export const KTNet = { ktGet, ktPost, devHost, NODE_HOST }
