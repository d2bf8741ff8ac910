package com.korvana.app;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.net.Socket;
import java.net.SocketTimeoutException;
import okhttp3.Connection;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * Creates the app's HTTP clients. By default OkHttp repeats a request after a lost response, which could book twice. These
 * clients send requests with a body only once, and don't follow redirects that would repeat them (307, 308).
 */
public class SendOnceClients implements OkHttpClientFactory {
  /** Number of idle connections that OkHttp keeps. */
  private static final int IDLE_CONNECTIONS = 5;

  public static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(new SendOnceClients());
  }

  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder()
        .addInterceptor(SendOnceClients::sendOnce)
        .addNetworkInterceptor(SendOnceClients::checkConnection)
        .build();
  }

  private static Response sendOnce(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (request.body() == null) return chain.proceed(request);
    RequestBody body = new OneShotBody(request.body());
    Request once = request.newBuilder().method(request.method(), body).build();
    for (int closed = 0; ; closed++) {
      try {
        return chain.proceed(once);
      } catch (ClosedConnectionException error) {
        // Nothing was sent yet, so another connection can be used.
        if (closed == IDLE_CONNECTIONS) throw error;
      }
    }
  }

  /** Rejects a connection that the server closed while it was idle. OkHttp only checks this after ten seconds. */
  private static Response checkConnection(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    Connection connection = chain.connection();
    if (request.body() != null && connection.protocol() != Protocol.HTTP_2 && isClosed(connection.socket()))
      throw new ClosedConnectionException();
    return chain.proceed(request);
  }

  private static boolean isClosed(Socket socket) throws IOException {
    int timeout = socket.getSoTimeout();
    socket.setSoTimeout(1);
    try {
      // Before a request there is nothing to read from an open connection.
      socket.getInputStream().read();
      return true;
    } catch (SocketTimeoutException error) {
      socket.setSoTimeout(timeout);
      return false;
    } catch (IOException error) {
      return true;
    }
  }

  private static class ClosedConnectionException extends IOException {}

  private static class OneShotBody extends RequestBody {
    private final RequestBody body;

    OneShotBody(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
