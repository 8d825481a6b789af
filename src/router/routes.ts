import type { menuSets } from '@/store/menus'

type MenuSet = keyof typeof menuSets

/** What the shell shows around a screen. */
export interface RouteOptions {
  /** The shell's title bar shows it, beside a back button. Left out: no title bar. */
  navTitle?: string
  /** The menu that the shell's bottom bar shows. Left out: no bottom bar. */
  bottomMenuType?: MenuSet
  /** The content of the system's status bar: 1 light, 2 dark. Left out: as it was. */
  statusBarType?: 1 | 2
  /**
   * For a screen that needs a callback, or believes and acts on what it is handed: no link opens it, nor a reload. Or
   * the parameters that no text can stand for: the screen gets them as they should be, or not at all.
   */
  fromLink?: false | Record<string, false>
}

type Load<Params> = () => Promise<{ default: (params: Params) => void }>

type NoText<Params> = {
  [Name in keyof Params]-?: Extract<Params[Name], object> extends never ? never : Name
}[keyof Params]
/** A link hands nothing but texts, so the row of a screen that takes functions or records has to name them. */
type LinkRules<Params> = [NoText<Params>] extends [never]
  ? unknown
  : { fromLink: false | Record<NoText<Params>, false> }

export interface Route<Params = never> {
  screen: Load<Params>
  navigationOptions: RouteOptions
  /** The parameters that make it another page: with other values an open screen begins anew. */
  identity?: string[]
}

/**
 * A route's row. The screen's code is loaded when it is first opened. Its properties are the route's parameters, so none
 * is called `key`.
 */
export const screen = <Params = object>(
  load: Load<Params>,
  navigationOptions: RouteOptions & NoInfer<LinkRules<Params>>,
  identity?: NoInfer<keyof Params & string>[],
): Route<Params> => ({ screen: load, navigationOptions, identity })

/** What most screens ask for. */
export const titled = (navTitle: string, bottomMenuType?: MenuSet): RouteOptions => ({
  navTitle,
  bottomMenuType,
  statusBarType: 2,
})

/** The parameters of every route by its name. The merged table fills it in, since no screen is known here. */
export interface RouteTable {}
export type RouteName = keyof RouteTable

/** The parameters as a function's last argument: none that the screen doesn't take, and none at all if it may do without. */
export type ParamsOf<Name extends RouteName> = keyof RouteTable[Name] extends never
  ? []
  : object extends RouteTable[Name]
    ? [params?: RouteTable[Name]]
    : [params: RouteTable[Name]]
