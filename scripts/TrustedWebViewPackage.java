package com.korvana.app;

import android.graphics.Bitmap;
import android.net.Uri;
import android.webkit.PermissionRequest;
import android.webkit.WebChromeClient;
import com.facebook.react.ReactPackage;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.uimanager.ThemedReactContext;
import com.facebook.react.uimanager.ViewManager;
import com.reactnativecommunity.webview.RNCWebChromeClient;
import com.reactnativecommunity.webview.RNCWebView;
import com.reactnativecommunity.webview.RNCWebViewManager;
import com.reactnativecommunity.webview.RNCWebViewManagerImpl;
import com.reactnativecommunity.webview.RNCWebViewWrapper;
import java.util.Arrays;
import java.util.Collections;
import java.util.List;

/**
 * Replaces the library's web view, which grants camera and microphone to every page once the app has the permissions.
 * This one only grants them to sites whose pages may call the app.
 */
public class TrustedWebViewPackage implements ReactPackage {
  private static final List<String> SITES = Arrays.asList("TRUSTED_SITES");

  @Override
  public List<ViewManager> createViewManagers(ReactApplicationContext context) {
    return Collections.singletonList(new Manager());
  }

  private static class Manager extends RNCWebViewManager {
    @Override
    protected RNCWebViewWrapper createViewInstance(ThemedReactContext context) {
      return new RNCWebViewManagerImpl(true).createViewInstance(context, new TrustedWebView(context));
    }
  }

  private static class TrustedWebView extends RNCWebView {
    TrustedWebView(ThemedReactContext context) {
      super(context);
    }

    /** The library sets a new client whenever certain props change. */
    @Override
    public void setWebChromeClient(WebChromeClient client) {
      super.setWebChromeClient(client == null ? null : new Client(this));
    }
  }

  private static class Client extends RNCWebChromeClient {
    Client(RNCWebView view) {
      super(view);
      // The app handles links that open a new window.
      setHasOnOpenWindowEvent(true);
    }

    @Override
    public void onPermissionRequest(PermissionRequest request) {
      Uri origin = request.getOrigin();
      if (SITES.contains(origin.getScheme() + "://" + origin.getAuthority())) {
        super.onPermissionRequest(request);
      } else {
        request.deny();
      }
    }

    /** Without a poster Android crashes on videos. */
    @Override
    public Bitmap getDefaultVideoPoster() {
      return Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888);
    }
  }
}
