import ExpoModulesCore

/// The framework's own `BackHandler.exitApp` does nothing on an iPhone.
public class ExitAppModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ExitApp")

    Function("exitApp") { () -> Void in
      exit(0)
    }
  }
}
