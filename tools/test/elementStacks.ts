import * as React from 'react'

// For its warnings React notes the call stack of every element that is made, which takes much of the tests' time. Where
// it has noted too many of late it makes do without.
const name = '__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE'
const internals: object = Object(Reflect.get(React, name))
Object.defineProperty(internals, 'recentlyCreatedOwnerStacks', { get: () => Number.POSITIVE_INFINITY, set() {} })
