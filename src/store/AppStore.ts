import { combineReducers, legacy_createStore as createStore } from 'redux'
import { BottomTabReducer } from './slices/bottomTab'
import { EventReducer } from './slices/event'
import { LoginReducer } from './slices/login'
import { TopTabReducer } from './slices/topTab'

const rootReducer = combineReducers({ TopTabReducer, BottomTabReducer, EventReducer, LoginReducer })

/** The state that outlives a screen. */
export const AppStore = createStore(rootReducer)
export type AppState = ReturnType<typeof rootReducer>
